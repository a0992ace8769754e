// By itself, so that it is also there when the game's own script can't be loaded.
function askAgain() {
  var text = document.getElementById('progress_count');
  text.textContent = 'Something did not load. Tap to try again';
  // iPhones send the page itself no click unless its cursor is a pointer.
  document.body.style.cursor = 'pointer';
  document.body.onclick = function () {
    // One question at a time.
    document.body.onclick = null;
    text.textContent = 'Loading...';
    // Without a network, a reload would put the browser's error page in the game's place.
    var page = new XMLHttpRequest();
    // At an address that no cache knows.
    page.open('GET', location.pathname + (location.search || '?') + '&' + Date.now());
    page.timeout = 20000;
    page.onload = function () {
      if (page.status < 400) location.reload();
      else askAgain();
    };
    page.onerror = page.ontimeout = askAgain;
    page.send();
  };
}
// A script's failure doesn't rise to the page, but is seen here on its way down.
addEventListener('error', function (event) { if (/game\.js/.test(event.target.src)) askAgain(); }, true);

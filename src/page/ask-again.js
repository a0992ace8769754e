// By itself, so that it is also there when the game's own script can't be loaded.
function askAgain() {
  var text = document.getElementById('progress_count');
  // A browser lets no page from a folder read the files beside it; a phone app may.
  if (location.protocol === 'file:' && !window.phone) {
    text.textContent = 'From a folder this game cannot start. It needs a web server';
    return;
  }
  text.textContent = 'Something did not load. Tap to try again';
  // iPhones send the page itself no click unless its cursor is a pointer.
  document.body.style.cursor = 'pointer';
  document.body.onclick = function () {
    // One question at a time.
    document.body.onclick = null;
    text.textContent = 'Loading...';
    // Files of a phone app need no network, and can't always be asked for.
    if (!/^http/.test(location.protocol)) return location.reload();
    // Without a network, a reload would put the browser's error page in the game's place. So the host is asked for this very
    // page: it may refuse any other address. Where it leads elsewhere, perhaps to a login, the status is 0.
    var answer = fetch(location.href, { cache: 'no-store', redirect: 'manual' });
    var patience = new Promise(function (_, giveUp) { setTimeout(giveUp, 20000); });
    Promise.race([answer, patience])
      .then(function (answer) { return answer.status < 400; })
      .catch(function () { return false; })
      .then(function (isThere) {
        // Meanwhile the page may have added the game by itself.
        if (text.textContent !== 'Loading...') return;
        if (isThere) location.reload();
        else askAgain();
      });
  };
}
// A script's failure doesn't rise to the page, but is seen here on its way down.
addEventListener('error', function (event) { if (/game\.js/.test(event.target.src)) askAgain(); }, true);

// By itself, so that it is also there when the game's own script can't be loaded.
function askAgain() {
  document.getElementById('progress_count').textContent = 'Something did not load. Tap to try again';
  // iPhones send the page itself no click unless its cursor is a pointer.
  document.body.style.cursor = 'pointer';
  document.body.addEventListener('click', function () { location.reload(); });
}
// A script's failure doesn't rise to the page, but is seen here on its way down.
addEventListener('error', function (event) { if (/game\.js/.test(event.target.src)) askAgain(); }, true);

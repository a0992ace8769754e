// By itself, so that it is also there when the game's own script can't be loaded.
function askAgain() {
  document.getElementById('progress_count').textContent = 'Something did not load. Tap to try again';
  // Not on the body: iPhones would send it no click.
  document.getElementById('container').addEventListener('click', function () { location.reload(); });
}
// A script's failure doesn't rise to the page, but is seen here on its way down.
addEventListener('error', function (event) { if (/game\.js/.test(event.target.src)) askAgain(); }, true);

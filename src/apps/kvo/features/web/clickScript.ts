/** Sends the page's address to the app after each click that has changed it, even if nothing was loaded. */
export const clickScript = `(function () {
  var last = location.href
  function handleBodyClick() {
    requestAnimationFrame(function () {
      if (location.href !== last) window.ReactNativeWebView.postMessage(location.href)
      last = location.href
    })
  }
  document.body.addEventListener('click', handleBodyClick, true)
})();true`

/** Tells the app where the page is after every click that has moved it, also when nothing was loaded. */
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

/**
 * A page around a piece of the cloud's rich text. It tells the web view how high it is, once its pictures are there;
 * a video is never wider than the page.
 */
export function htmlPage(html: string, maxWidth: number) {
  return `<!DOCTYPE html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no, viewport-fit=cover">
<style>
* { margin: 0; padding: 0; }
html, body { background: transparent; }
img { width: 100%; height: auto; }
</style>
</head>
<body>
<div id="content">${html.replace(/<video\b[^>]*>/gi, (tag) => narrowed(tag, maxWidth))}</div>
<script>
window.addEventListener('load', function () {
  setTimeout(function () {
    window.ReactNativeWebView.postMessage(String(document.getElementById('content').scrollHeight));
  }, 100);
});
</script>
</body>
</html>`;
}

function narrowed(videoTag: string, maxWidth: number) {
  const [, width] = videoTag.match(/\swidth="(\d+)(?:px)?"/i) ?? [];
  if (!width) return videoTag;
  return videoTag.replace(/(\swidth)="[^"]*"/gi, `$1="${Math.min(Number(width), maxWidth)}"`);
}

/**
 * A page around a piece of the cloud's rich text. No script runs in it but its own, which tells the view around it how
 * high the content is, which link was pressed and how far a film has come. Whatever it loads comes by HTTPS, and no video
 * is wider than the page.
 */
export function htmlPage(html: string, maxWidth: number) {
  const nonce = Math.random().toString(36).slice(2);
  return `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; script-src 'nonce-${nonce}'; style-src 'unsafe-inline'; img-src https: data:; media-src https:; font-src https:; base-uri 'none'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no, viewport-fit=cover">
<style>
* { margin: 0; padding: 0; }
html, body { background: transparent; overflow: hidden; font: 14px/1.5 system-ui, sans-serif; color: #2c2c2c; overflow-wrap: anywhere; }
img { width: 100%; height: auto; }
</style>
<script nonce="${nonce}">
(function () {
  var frame = window.ReactNativeWebView || { postMessage: function (text) { parent.postMessage(text, '*'); } };
  function tell(news) { frame.postMessage(JSON.stringify(news)); }
  function measure() { tell({ height: Math.ceil(document.getElementById('content').getBoundingClientRect().height) }); }
  window.addEventListener('load', function () {
    measure();
    // Some pictures and films know their size only later.
    if (window.ResizeObserver) new ResizeObserver(measure).observe(document.getElementById('content'));
    else setTimeout(measure, 500);
  });
  document.addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href]');
    if (!link) return;
    event.preventDefault();
    tell({ link: link.href });
  });
  ['play', 'pause', 'timeupdate', 'ended', 'error'].forEach(function (film) {
    // On their way up these reach nobody, on their way down they do.
    document.addEventListener(film, function (event) {
      if (event.target.tagName === 'VIDEO') tell({ film: film, seconds: event.target.currentTime });
    }, true);
  });
})();
</script>
</head>
<body>
<div id="content" dir="auto">${html.replace(/<video\b[^>]*>/gi, (tag) => narrowed(tag, maxWidth))}</div>
</body>
</html>`;
}

interface News {
  height?: number;
  link?: string;
  /** What has become of a film, and where it stands. */
  film?: 'play' | 'pause' | 'timeupdate' | 'ended' | 'error';
  seconds?: number;
}

/** What the page tells. Nobody else can speak to the view, but a damaged message must not stop it either. */
export function newsOf(message: unknown): News {
  try {
    return Object(JSON.parse(String(message)));
  } catch {
    return {};
  }
}

function narrowed(videoTag: string, maxWidth: number) {
  const [, width] = videoTag.match(/\swidth="(\d+)(?:px)?"/i) ?? [];
  if (!width) return videoTag;
  return videoTag.replace(/(\swidth)="[^"]*"/gi, `$1="${Math.min(Number(width), maxWidth)}"`);
}

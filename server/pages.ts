/**
 * A plain page that the app opens in a web view. In a browser the app can't see where its frame has
 * gone, so every page tells its holder.
 */
export const htmlPage = (title: string, content: string, script = '') => `<!doctype html>
<html lang="ru">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; color: #24323d; background: #fff; margin: 0 auto; padding: 24px 20px; max-width: 480px; }
  h1 { font-size: 22px; line-height: 1.25; }
  a.button, button { display: block; width: 100%; box-sizing: border-box; margin: 12px 0; padding: 14px; border: 0; border-radius: 10px; background: #2f7fb8; color: #fff; font: inherit; font-weight: 600; text-align: center; text-decoration: none; cursor: pointer; }
  .plain { background: #e8f1f8 !important; color: #24323d !important; }
  p { white-space: pre-line; }
  small { color: #6b7c88; }
</style>
<h1>${title}</h1>
${content}
<script>
if (parent !== window) parent.postMessage({type: 'navigation', url: location.href}, '*')
${script}
</script>
</html>`

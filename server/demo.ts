/** The app as on a phone, and the desk beside it: what one writes there as the doctor arrives here. */
export const demoPage = (appAddress: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Clinic app and desk</title>
<style>
  :root { color-scheme: light dark; }
  body { display: flex; gap: 16px; box-sizing: border-box; height: 100vh; margin: 0; padding: 16px; background: light-dark(#e9eeed, #1a1e1d); }
  iframe { border: 0; background: Canvas; }
  #app { flex: none; width: 390px; height: min(844px, 100vh - 48px); border-radius: 28px; box-shadow: 0 0 0 8px #222, 0 12px 32px #0006; margin: 8px; }
  #desk { flex: 1; min-width: 0; border-radius: 10px; }
  @media (max-width: 860px) { body { display: block; } #desk { width: 100%; height: 100vh; } }
</style>
<iframe id="app" src="${appAddress}" title="The app" allow="camera; microphone; clipboard-read; clipboard-write"></iframe>
<iframe id="desk" src="/desk" title="The desk"></iframe>
</html>`

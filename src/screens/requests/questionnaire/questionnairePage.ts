import type {QuestionnaireConnectionData} from '@/storage/session'

interface QuestionnaireValues extends QuestionnaireConnectionData {
  formGuid: string
  objId: string
}

/** A text that may stand within a script, whatever it holds: "</script" would end it. */
const toScriptText = (text: string) =>
  JSON.stringify(text).replace(
    /[<\u2028\u2029]/g,
    sign => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  )

/**
 * The page that shows a form of the clinic's form server. The server's own scripts render it. What they
 * need stands in the page's text, so that no other page can get the token.
 */
export const makeQuestionnairePage = ({
  serverAddress,
  token,
  formGuid,
  objId,
}: QuestionnaireValues) => `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
</head>
<body>
<div id="MyDiv" class="serpane-root"></div>
<script>
// A page given as a text may not use cookies, and the form's scripts would fail at the first one.
Object.defineProperty(document, 'cookie', {get: function () { return '' }, set: function () {}})

var serverAddress = ${toScriptText(serverAddress)}
var token = ${toScriptText(token)}
var form = {formGuid: ${toScriptText(formGuid)}, objId: ${toScriptText(objId)}}

function tell(type) {
  window.ReactNativeWebView.postMessage(JSON.stringify({type: type}))
}

window.addEventListener('SerpaneClientReady', function () {
  tell('ready')
  window.addEventListener('SerpaneClientConnected', function () {
    tell('connected')
    $serpaneClient.createSimpleForm(form)
    tell('formCreated')
  })
  $serpaneClient.connect(token)
})

window.addEventListener('serpane:buttonClick', function (event) {
  var button = event.detail && event.detail.buttonType
  if (button === 'cancel') tell('canceled')
  if (button === 'save') {
    $serpaneClient.logout(form)
    tell('saved')
  }
})

// Each script relies on the one before.
function loadScripts(paths) {
  if (!paths.length) return
  var script = document.createElement('script')
  script.async = false
  script.src = serverAddress + paths[0]
  script.onload = function () { loadScripts(paths.slice(1)) }
  document.head.appendChild(script)
}

function loadStyles(path) {
  var link = document.createElement('link')
  link.rel = 'stylesheet'
  link.href = serverAddress + path
  document.head.appendChild(link)
}

loadScripts([
  'public/tindral/uses/require.js',
  'public/client-bundle.js',
  'public/serpane-proxy.js',
])
loadStyles('public/libs/jquery-ui/themes/smoothness/jquery-ui.css')
loadStyles('public/client-bundle.css')
</script>
</body>
</html>`

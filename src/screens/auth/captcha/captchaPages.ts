import brandConfig from '@/config/brandConfig'

const {smartcaptcha, recaptchav3} = brandConfig.api.captcha_urls

export const getSmartCaptchaAddress = (siteKey: string) =>
  `${smartcaptcha}/webview?sitekey=${encodeURIComponent(siteKey)}`

/** The object through which the provider's page reports to an app. */
export const nativeClientScript = `
window.NativeClient = {
  test: 1,
  onGetToken: token => window.ReactNativeWebView.postMessage(token),
  onChallengeVisible: () => window.ReactNativeWebView.postMessage('onChallengeVisible'),
  onChallengeHidden: () => window.ReactNativeWebView.postMessage('onChallengeHidden'),
}
true`

/** Safe within a script of a page: no text can end the script or the string. */
const toScriptText = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003c')

export const getRecaptchaV3Html = ({siteKey}: {siteKey: string}) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<script src="${recaptchav3}/recaptcha/api.js?render=${encodeURIComponent(siteKey)}"></script>
<script>
grecaptcha.ready(async () => {
  const token = await grecaptcha.execute(${toScriptText(siteKey)}, {action: 'captcha'})
  window.ReactNativeWebView.postMessage(token)
})
</script>
</head>
<body></body>
</html>`

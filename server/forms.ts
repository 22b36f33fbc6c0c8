/*
 * Serves browser scripts that show a small questionnaire, and takes in its answers. The scripts
 * find this server by cutting their own address at "public/", then post to "answers" beside it.
 * Each answer lands in clinic.letters, so this server shares the clinic's state and keeps none of
 * its own.
 */
import {Hono} from 'hono'
import {cors} from 'hono/cors'
import type {Clinic} from './clinic'

/**
 * Runs in the page. Saving announces the click without waiting for the request, so keepalive lets
 * the letter go out even if the page is closed at once. Cancelling only announces.
 */
const client = `
window.formClient = function (server) {
  var root = document.querySelector('.serpane-root')
  var tell = function (name, detail) { dispatchEvent(new CustomEvent(name, {detail: detail})) }
  var token
  return {
    connect: function (given) {
      token = given
      setTimeout(tell, 300, 'SerpaneClientConnected')
    },
    createSimpleForm: function (form) {
      root.innerHTML = '<h1>Анкета</h1><label>Есть ли аллергия?<textarea rows="4"></textarea></label>' +
        '<button data-type="save">Сохранить</button><button data-type="cancel">Отмена</button>'
      root.onclick = function (event) {
        var type = event.target.dataset.type
        if (type === 'save') {
          var answer = root.querySelector('textarea').value
          var letter = {token: token, formGuid: form.formGuid, objId: form.objId, answer: answer}
          fetch(server + 'answers', {method: 'POST', body: JSON.stringify(letter), keepalive: true})
        }
        if (type) tell('serpane:buttonClick', {buttonType: type})
      }
    },
    logout: function () { token = undefined },
  }
}`

/** Each script needs the one before, as on the real server. */
const scripts = {
  'tindral/uses/require.js': 'window.formLoader = true',
  'client-bundle.js': `if (!formLoader) throw new Error('Too early')${client}`,
  'serpane-proxy.js': `
var server = document.currentScript.src.replace(/public\\/.*/, '')
window.$serpaneClient = formClient(server)
dispatchEvent(new Event('SerpaneClientReady'))`,
}

const styles = `
.serpane-root { font: 16px/1.5 system-ui, sans-serif; padding: 16px }
.serpane-root textarea, .serpane-root button { display: block; box-sizing: border-box; width: 100%; margin: 12px 0; padding: 12px; font: inherit }`

/** The server whose own scripts render questionnaires. The desk shows the answers among the letters. */
export function createFormServer(clinic: Clinic) {
  const forms = new Hono()
  forms.use(cors())
  for (const [path, script] of Object.entries(scripts)) {
    forms.get(`/public/${path}`, c => c.body(script, 200, {'content-type': 'text/javascript'}))
  }
  // Has to follow the scripts: Hono tries routes in order of registration, and this one matches
  // whatever else is under /public/.
  forms.get('/public/*', c => c.body(styles, 200, {'content-type': 'text/css'}))
  forms.post('/answers', async c => {
    // The subject comes after the spread, so a posted one can't replace it.
    clinic.letters.push({...(await c.req.json()), subject: 'Анкета'})
    return c.body(null, 204)
  })
  return forms
}

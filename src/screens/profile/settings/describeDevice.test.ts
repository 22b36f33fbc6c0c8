/*
 * Checks the text for user agents with parts missing: the vendor goes before the browser, the
 * browser before the system, and an agent that names none of them gives an empty text.
 */
import {describeDevice} from './describeDevice'

const os = {name: 'Android', version: '14'}

test.each([
  {agent: {device: {vendor: 'Acme', model: 'One'}, os}, text: 'Acme One, Android 14'},
  {agent: {device: {vendor: 'Acme'}, browser: {name: 'Fox'}}, text: 'Acme'},
  {agent: {browser: {name: 'Fox', major: '12'}, os: {version: '14'}}, text: 'Fox 12, 14'},
  {agent: {os: {name: 'Android'}}, text: 'Android'},
  {agent: {device: {model: 'One'}}, text: ''},
  {agent: null, text: ''},
])('a device is told as "$text"', ({agent, text}) => {
  expect(describeDevice(agent)).toBe(text)
})

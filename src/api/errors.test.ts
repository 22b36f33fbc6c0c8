import {extractErrorMessage, getErrorMessage, isRetryableError} from './errors'

const abort = Object.assign(new Error('Captcha cancelled by user'), {name: 'AbortError'})

test.each<[unknown, string | undefined, boolean]>([
  [undefined, undefined, false],
  ['', undefined, false],
  ['Taken', 'Taken', false],
  [abort, undefined, false],
  [new TypeError('Network request failed'), 'Network request failed', true],
  [new SyntaxError('Unexpected token'), 'Unexpected token', false],
  [Object.assign(new Error('Busy'), {status: 503}), 'Busy', true],
  [{message: 'Taken', data: {message: 'other'}}, 'Taken', false],
  [{message: '', data: {message: 'other'}}, '', false],
  [{data: {message: 'Taken'}}, 'Taken', false],
  [{data: {message: ''}, error: 'Taken'}, 'Taken', false],
  [{data: {message: {text: 'Taken'}}, error: 'Taken'}, 'Taken', false],
  [{status: 'PARSING_ERROR', originalStatus: 502}, '502 Error', false],
  [{status: 404, statusText: 'Not found'}, '404 Not found', false],
  [{status: 500}, '500 Error', true],
  [{status: '500', message: 'Taken'}, 'Taken', false],
  [{}, undefined, false],
])('%j tells %j and is worth another try: %j', (failure, message, isRetryable) => {
  expect(extractErrorMessage(failure, 'Error')).toBe(message)
  expect(isRetryableError(failure)).toBe(isRetryable)
})

test.each([
  [new TypeError('Network request failed'), 'Проверьте подключение к Интернету и попробуйте снова'],
  [new TypeError('Cannot read properties of null'), 'Упс... что-то пошло не так :('],
  [new Error('Введите пароль'), 'Введите пароль'],
])('a patient reads for %s: %s', (failure, words) => {
  expect(getErrorMessage(failure)).toBe(words)
})

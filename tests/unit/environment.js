const {TestEnvironment} = require('jest-environment-jsdom')

/** Nobody answers a test that has no server of its own. */
const fetch = () => new Promise(() => {})

/** A browser's page that can also read and build answers of a server, which jsdom leaves out. */
module.exports = class PageEnvironment extends TestEnvironment {
  constructor(...options) {
    super(...options)
    Object.assign(this.global, {fetch, Response, TextDecoder, TextEncoder})
  }
}

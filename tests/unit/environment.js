const {TestEnvironment} = require('jest-environment-jsdom')

/** A browser's page that can also read and build answers of a server, which jsdom leaves out. */
module.exports = class PageEnvironment extends TestEnvironment {
  constructor(...options) {
    super(...options)
    Object.assign(this.global, {Response, TextDecoder, TextEncoder})
  }
}

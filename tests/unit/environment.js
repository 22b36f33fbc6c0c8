const {TestEnvironment} = require('jest-environment-jsdom')

/** Requests of a test without a server of its own are never answered. */
const fetch = () => new Promise(() => {})

/** A browser's page that can also read and build answers of a server, which jsdom leaves out. */
module.exports = class PageEnvironment extends TestEnvironment {
  constructor(...options) {
    super(...options)
    Object.assign(this.global, {fetch, Response, TextDecoder, TextEncoder})
  }
}

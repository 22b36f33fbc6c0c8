// The mock server's tests run without a page and need none of this.
if (globalThis.document) {
  // jsdom has no media queries; React Native asks for the colour scheme with one.
  window.matchMedia ??= query =>
    ({
      matches: false,
      media: query,
      addListener() {},
      removeListener() {},
      addEventListener() {},
      removeEventListener() {},
    }) as unknown as MediaQueryList

  // Nor does it lay anything out; the navigators watch their size.
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  }

  // jsdom knows dialogs, but not how to open them; an alert is one.
  HTMLDialogElement.prototype.showModal ??= function () {
    this.open = true
  }
  HTMLDialogElement.prototype.close ??= function () {
    this.open = false
  }

  // jsdom works out each style from all rules anew. `getByRole` asks for thousands of styles, and would take
  // half a minute to find nothing. So they are kept until something changes.
  const workOutStyle = window.getComputedStyle.bind(window)
  let styles = new WeakMap<Element, CSSStyleDeclaration>()
  const forgetStyles = () => {
    styles = new WeakMap()
  }
  const changes = new MutationObserver(forgetStyles)
  changes.observe(document, {subtree: true, childList: true, attributes: true})
  window.getComputedStyle = element => {
    if (changes.takeRecords().length) forgetStyles()
    const style = styles.get(element) ?? workOutStyle(element)
    styles.set(element, style)
    return style
  }
}

// The icons' fonts are files that only a bundler can find.
jest.mock('@expo/vector-icons/MaterialIcons', () => () => null)
jest.mock('@expo/vector-icons/Ionicons', () => () => null)

// The library would send requests to the page's address, to see whether there is a connection.
jest.mock('@/platform/network', () => ({onNetworkChange: () => () => {}}))

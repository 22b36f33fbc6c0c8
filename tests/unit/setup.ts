// The mock server's tests run without a page and need none of this.
if (globalThis.document) {
  // jsdom has no media queries; the toolkit asks for the colour scheme with one.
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

  // It works out each style from all rules anew. A look for a button asks for thousands of them, and one
  // that finds none would take half a minute to say so. They hold until something changes.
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

// Their fonts are files that only a bundler can find.
jest.mock('@expo/vector-icons/MaterialIcons', () => () => null)
jest.mock('@expo/vector-icons/Ionicons', () => () => null)

// It would ask the page's address again and again whether there is a line.
jest.mock('@/platform/network', () => ({onNetworkChange: () => () => {}}))

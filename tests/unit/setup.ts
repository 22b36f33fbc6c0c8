// The local clinic's tests run without a page and need none of this.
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
}

// Their fonts are files that only a bundler can find.
jest.mock('@expo/vector-icons/MaterialIcons', () => () => null)
jest.mock('@expo/vector-icons/Ionicons', () => () => null)

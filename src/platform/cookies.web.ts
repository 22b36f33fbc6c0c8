/** A page can only forget the cookies that it may read itself. */
export async function clearCookies() {
  for (const cookie of document.cookie.split('; ')) {
    const [name] = cookie.split('=')
    // biome-ignore lint/suspicious/noDocumentCookie: the cookie store isn't there on plain http.
    if (name) document.cookie = `${name}=; path=/; max-age=0`
  }
}

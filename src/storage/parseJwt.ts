export type JwtPayload = {jti?: string; exp?: number; [claim: string]: unknown}

/** From text with one character for each byte. */
const readUtf8 = (bytes: string) =>
  decodeURIComponent(
    bytes.replace(/./gs, byte => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`),
  )

/** What a bearer token says of itself; its signature is the server's affair. */
export function parseJwt(token: string): JwtPayload | undefined {
  try {
    const base64 = (token.split('.')[1] as string).replace(/-/g, '+').replace(/_/g, '/')
    return JSON.parse(readUtf8(atob(base64)))
  } catch {
    return undefined
  }
}

export type JwtPayload = {jti?: string; exp?: number; [claim: string]: unknown}

/** What a bearer token says of itself; its signature is the server's affair. */
export function parseJwt(token: string): JwtPayload | undefined {
  try {
    const base64 = (token.split('.')[1] as string).replace(/-/g, '+').replace(/_/g, '/')
    const bytes = Uint8Array.from(atob(base64), char => char.charCodeAt(0))
    return JSON.parse(new TextDecoder().decode(bytes))
  } catch {
    return undefined
  }
}

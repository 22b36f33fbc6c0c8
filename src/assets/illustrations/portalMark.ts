/** The mark of the state-services portal, in its own colours. */
export const portalMarkSvg = `<svg viewBox="0 0 28 28" fill="none" xmlns="http://www.w3.org/2000/svg">
  <defs><linearGradient id="portalRing" x1="14" y1="0" x2="14" y2="28" gradientUnits="userSpaceOnUse"><stop offset="0.354" stop-color="#0066B3"/><stop offset="0.688" stop-color="#EE2F53"/></linearGradient></defs>
  <path d="M4.5 8.2 12.3 3.7a3.4 3.4 0 0 1 3.4 0l6.6 3.8A3.4 3.4 0 0 1 24 10.4v7.2a3.4 3.4 0 0 1-1.7 2.9l-6.6 3.8a3.4 3.4 0 0 1-3.4 0L4.5 19.8" stroke="url(#portalRing)" stroke-width="3.8" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M1.5 11.8h8" stroke="#0066B3" stroke-width="3" stroke-linecap="round"/>
  <path d="M1.5 16.4h12" stroke="#EE2F53" stroke-width="3" stroke-linecap="round"/>
</svg>`

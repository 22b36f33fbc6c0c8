/** The messenger's tile looks the same in every brand. */
export const messengerMaxSvg = `<svg width="80" height="80" viewBox="0 0 80 80" fill="none" xmlns="http://www.w3.org/2000/svg">
  <defs>
    <linearGradient id="maxAcross" x1="5" y1="40" x2="75" y2="40" gradientUnits="userSpaceOnUse"><stop stop-color="#3960FC"/><stop offset="0.562522" stop-color="#5136E3"/><stop offset="1" stop-color="#A155DB"/></linearGradient>
    <linearGradient id="maxDown" x1="10" y1="70" x2="50" y2="20" gradientUnits="userSpaceOnUse"><stop stop-color="#42C3FD"/><stop offset="1" stop-color="#4E34E5" stop-opacity="0"/></linearGradient>
  </defs>
  <rect x="5" y="5" width="70" height="70" rx="20" fill="url(#maxAcross)"/>
  <rect x="5" y="5" width="70" height="70" rx="20" fill="url(#maxDown)"/>
  <path d="M40 20c11.5 0 20 8.5 20 20s-8.5 20-20 20c-3.5 0-6-.9-8.5-2.5L24 60c-2 .6-3.5-.6-3.5-2.6V40c0-11.5 8-20 19.5-20Zm.3 10.5a9.5 9.5 0 1 0 0 19 9.5 9.5 0 0 0 0-19Z" fill="#fff"/>
</svg>`

/**
 * Draws a clinic's photo as SVG text from two numbers. The clinic's id chooses a wall and an
 * accent colour at the same place in two lists, and the image's index chooses one of four scenes.
 * The scene returns the inner shapes, and clinicPhoto wraps them in the svg element. Nothing is
 * random or stored, so the same numbers give the same picture. Shapes are painted in the order
 * written, later ones over earlier.
 */
const WALLS = ['#DCEAF2', '#E6EFE6', '#F1EADF', '#E8E4F1', '#F5E6E3', '#E2EDEE']
/**
 * Must stay six long like WALLS: clinicPhoto takes the id modulo 6, and playroom reads places 0 to
 * 5 directly.
 */
const ACCENTS = ['#3E7CB1', '#3C8D7D', '#C98A3A', '#7A6BB5', '#C7656B', '#4A5F7E']

/**
 * Joined with nothing between, since an array put straight into a template would bring commas into
 * the markup.
 */
const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({length: count}, (_, index) => draw(index)).join('')

/**
 * x and y mark the middle of the pot's rim: the leaves rise 160 above it and the pot ends 66
 * below.
 */
const plant = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><path d="M0 0C-40-50-46-110-20-160-4-120 0-60 0 0ZM0 0c40-50 46-110 20-160C4-120 0-60 0 0ZM0 0C-70-20-90-60-92-100-50-90-14-50 0 0Zm0 0c70-20 90-60 92-100C50-90 14-50 0 0Z" fill="#5E9C76"/><path d="M-34 0h68l-10 66h-48Z" fill="#B98A63"/></g>`

/**
 * Windows stand in three rows of six: index 7 gives x 240 + 125 = 365 and y 230 + 120 = 350. The
 * door is painted after them because it covers parts of two in the lowest row.
 */
const facade = (wall: string, accent: string) => `
  <rect width="1200" height="800" fill="#CFE6F5"/>
  <circle cx="1010" cy="130" r="62" fill="#FFF3C9"/>
  <path d="M0 640h1200v160H0Z" fill="#B9C4BE"/>
  <path d="M190 180h820v470H190Z" fill="${wall}"/>
  <path d="M170 150h860v40H170Z" fill="${accent}"/>
  ${repeat(18, index => `<rect x="${240 + (index % 6) * 125}" y="${230 + Math.floor(index / 6) * 120}" width="85" height="80" rx="4" fill="#8FB9D3"/>`)}
  <path d="M520 470h160v180H520Z" fill="#F7FBFD"/><path d="M596 470h8v180h-8Z" fill="${accent}"/>
  <path d="M480 440h240v30H480Z" fill="${accent}"/>
  <path d="M585 60h30v30h30v30h-30v30h-30v-30h-30V90h30Z" fill="${accent}"/>
  <g fill="#6BA583"><circle cx="90" cy="540" r="76"/><circle cx="1120" cy="530" r="86"/></g>
  <path d="M82 600h16v60H82Zm1030 0h16v60h-16Z" fill="#8A6A50"/>`

/**
 * A lamp's cord ends at y 120, the top of its shade (170 less the radius 50), so the two must move
 * together.
 */
const reception = (wall: string, accent: string) => `
  <rect width="1200" height="800" fill="${wall}"/>
  <path d="M0 610h1200v190H0Z" fill="#D9CDBE"/>
  ${repeat(3, index => `<path d="M${360 + index * 240} 0v120" stroke="#7C8B96" stroke-width="6"/><path d="M${310 + index * 240} 170a50 50 0 0 1 100 0Z" fill="${accent}"/>`)}
  <rect x="330" y="250" width="540" height="120" rx="10" fill="#fff" opacity=".7"/>
  <path d="M588 270h24v28h28v24h-28v28h-24v-28h-28v-24h28Z" fill="${accent}"/>
  <path d="M260 450h680v40H260Z" fill="#fff"/><path d="M280 490h640v180H280Z" fill="${accent}"/>
  ${repeat(8, index => `<path d="M${330 + index * 76} 500v160" stroke="#fff" stroke-width="3" opacity=".3"/>`)}
  <rect x="430" y="380" width="100" height="70" rx="6" fill="#4A5862"/><rect x="690" y="380" width="100" height="70" rx="6" fill="#4A5862"/>
  ${plant(130, 620)}${plant(1080, 620)}`

const cabinet = (wall: string, accent: string) => `
  <rect width="1200" height="800" fill="${wall}"/>
  <path d="M0 600h1200v200H0Z" fill="#CDBFAE"/>
  <rect x="120" y="120" width="320" height="280" fill="#fff"/><rect x="140" y="140" width="135" height="240" fill="#BFE0F2"/><rect x="285" y="140" width="135" height="240" fill="#BFE0F2"/>
  <path d="M640 500h440v60H640Z" fill="${accent}"/><path d="M640 500l-10-60h90l20 60Z" fill="${accent}"/><path d="M670 560h20v110h-20Zm360 0h20v110h-20Z" fill="#7C8B96"/>
  <path d="M120 480h360v24H120Z" fill="#fff"/><path d="M140 504h24v170h-24Zm296 0h24v170h-24Z" fill="#8FA0AB"/>
  <rect x="200" y="390" width="130" height="82" rx="6" fill="#4A5862"/>
  <circle cx="840" cy="230" r="76" fill="#fff"/><path d="M840 180v52h36" stroke="#4A5862" stroke-width="8" fill="none" stroke-linecap="round"/>
  ${plant(1140, 620)}`

/**
 * Flags, blocks and ball take fixed places in ACCENTS, whichever clinic it is; the wall and the
 * shelf follow the clinic.
 */
const playroom = (wall: string, accent: string) => `
  <rect width="1200" height="800" fill="${wall}"/>
  <path d="M0 590h1200v210H0Z" fill="#E5D3B8"/>
  ${repeat(6, index => `<path d="M${100 + index * 190} 90l70 0-35 60Z" fill="${ACCENTS[index]}"/>`)}<path d="M60 90h1080" stroke="#7C8B96" stroke-width="4"/>
  <ellipse cx="600" cy="690" rx="360" ry="66" fill="#fff" opacity=".6"/>
  <path d="M220 420h180v200H220Z" fill="#fff"/><path d="M230 430h160v55H230Zm0 65h160v55H230Z" fill="${accent}" opacity=".5"/>
  ${repeat(3, index => `<rect x="${520 + index * 80}" y="${610 - (index % 2) * 6}" width="70" height="70" rx="8" fill="${ACCENTS[index + 2]}"/>`)}<rect x="560" y="536" width="70" height="70" rx="8" fill="${ACCENTS[0]}"/>
  <circle cx="900" cy="620" r="58" fill="${ACCENTS[4]}"/><path d="M842 620h116M900 562v116" stroke="#fff" stroke-width="10"/>
  ${plant(1080, 600)}`

const SCENES = [facade, reception, cabinet, playroom]

export const clinicPhoto = (clinicId: number, imageIndex: number) => {
  const draw = SCENES[imageIndex % SCENES.length] ?? facade
  // Clinic 8 with image 5 gets the colours at 8 % 6 = 2 and the scene at 5 % 4 = 1, the reception.
  // The fallbacks serve numbers that find no entry, such as a negative id.
  const content = draw(WALLS[clinicId % 6] ?? '#fff', ACCENTS[clinicId % 6] ?? '#000')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1200 800" width="1200" height="800">${content}</svg>`
}

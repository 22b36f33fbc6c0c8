/*
 * Turns a medical record into the bytes of a file. The record is laid out as an SVG sheet, which
 * is rendered to pixels and wrapped in a hand-written PDF or saved as PNG; for other extensions
 * the title and text are sent as they are. The PDF part relies on order: an object's place in the
 * list gives its number, and byte offsets are taken while the file grows.
 */
import {deflateSync} from 'node:zlib'
import type {MedicalRecord, Patient, RecordFile} from '../records'
import {toPixels, toPng} from './png'

const WIDTH = 1240
/**
 * 1240 by 1754 has nearly the proportions of the PDF page, 595 by 842, so stretching the picture
 * over it causes no visible distortion.
 */
const HEIGHT = 1754

/** The content of a medical record's file: a scanned page as PDF or picture, anything else as text. */
export async function drawDocument(
  patient: Patient,
  record: MedicalRecord,
  {extension, pages}: RecordFile,
): Promise<{data: Uint8Array<ArrayBuffer>; type: string}> {
  const sheet = drawSheet(patient, record)
  if (extension === '.pdf') return {data: await toPdf(sheet, pages), type: 'application/pdf'}
  if (extension === '.png') return {data: await toPng(sheet, WIDTH), type: 'image/png'}
  const text = `${record.title}\n\n${record.text}\n`
  return {data: new Uint8Array(Buffer.from(text)), type: 'text/plain; charset=utf-8'}
}

function drawSheet({info}: Patient, {title, date, schedule, text}: MedicalRecord) {
  const head = [
    `Пациент: ${[info.lastName, info.firstName, info.middleName].filter(Boolean).join(' ')}`,
    `Дата: ${date.toLocaleDateString('ru')}`,
    schedule && `Врач: ${schedule.doctor.plSubjName}`,
  ].filter(Boolean)
  // Lines are 52 apart: three head lines from 370 end at 474, above the rule at 540.
  const lines = (texts: unknown[], top: number, size: number) =>
    texts
      .map(
        (line, index) =>
          `<text x="110" y="${top + index * 52}" font-size="${size}">${asText(line)}</text>`,
      )
      .join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" font-family="Montserrat" fill="#24323d">
  <rect width="100%" height="100%" fill="#fff"/>
  <path d="M110 96h18v22h22v18h-22v22h-18v-22H88v-18h22Z" fill="#2F7FB8"/>
  <text x="172" y="138" font-size="34" font-weight="700" fill="#2F7FB8">Семейная клиника</text>
  <path d="M90 190h1060" stroke="#C9D6DF" stroke-width="3"/>
  <text x="110" y="290" font-size="46" font-weight="700">${asText(title)}</text>
  ${lines(head, 370, 30)}
  <path d="M90 540h1060" stroke="#E4EBF0" stroke-width="3"/>
  ${lines(text.split('\n'), 620, 30)}
  <path d="M760 1560c30-60 60-60 50 0s40-40 70-30 30 20 70 0" fill="none" stroke="#3E5C9A" stroke-width="5"/>
  <text x="760" y="1630" font-size="24">Подпись врача</text>
</svg>`
}

/** Names are typed by patients and must not become part of the drawing. */
const asText = (text: unknown) =>
  String(text).replace(/[&<]/g, character => (character === '&' ? '&amp;' : '&lt;'))

/** A PDF whose pages are one picture, as a scanner makes it, each with its number. */
async function toPdf(svg: string, pages = 1) {
  const {pixels, width, height} = await toPixels(svg, WIDTH)
  const colors = Buffer.alloc(width * height * 3)
  for (let pixel = 0; pixel < width * height; pixel++) {
    // Drops the fourth byte, alpha, which DeviceRGB has no room for: pixel 2 moves from bytes 8-10
    // to 6-8. The sheet's white ground leaves nothing transparent.
    colors.set(pixels.subarray(pixel * 4, pixel * 4 + 3), pixel * 3)
  }
  const stream = (head: string, data: Buffer) =>
    Buffer.concat([
      Buffer.from(`<<${head}/Length ${data.length}>>\nstream\n`),
      data,
      Buffer.from('\nendstream'),
    ])
  const numbers = Array.from({length: pages}, (_, index) => index + 1)
  /** Four objects come first, then each page and its content. */
  const placeOf = (number: number) => 3 + 2 * number
  // The first four must keep their places, as 2 0 R, 3 0 R and 4 0 R are written out below. Page 1
  // is then object 5 with its content in 6, page 2 is 7 and 8. The pages share the one picture in
  // object 3.
  const objects = [
    Buffer.from('<</Type/Catalog/Pages 2 0 R>>'),
    Buffer.from(
      `<</Type/Pages/Kids[${numbers.map(number => `${placeOf(number)} 0 R`).join(' ')}]/Count ${pages}>>`,
    ),
    stream(
      `/Type/XObject/Subtype/Image/Width ${width}/Height ${height}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/FlateDecode`,
      deflateSync(colors),
    ),
    Buffer.from('<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>'),
    ...numbers.flatMap(number => [
      Buffer.from(
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</XObject<</Scan 3 0 R>>/Font<</Digits 4 0 R>>>>/Contents ${placeOf(number) + 1} 0 R>>`,
      ),
      stream(
        '',
        Buffer.from(
          `q 595 0 0 842 0 0 cm /Scan Do Q BT /Digits 12 Tf 52 40 Td (${number} / ${pages}) Tj ET`,
        ),
      ),
    ]),
  ]

  let file = Buffer.from('%PDF-1.4\n')
  const offsets = objects.map((object, index) => {
    // Taken in bytes before the object is added. The first is 9, the length of the header line.
    const offset = file.length
    file = Buffer.concat([
      file,
      Buffer.from(`${index + 1} 0 obj\n`),
      object,
      Buffer.from('\nendobj\n'),
    ])
    // A cross-reference entry must be exactly 20 bytes, so the padding and the space before the
    // line break matter.
    return `${String(offset).padStart(10, '0')} 00000 n \n`
  })
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`
  // The table follows directly after the objects, so it starts at the present file length. Size
  // counts the free entry 0, too.
  const end = `trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`
  return new Uint8Array(Buffer.concat([file, Buffer.from(table + end)]))
}

/**
 * Names the record types whose ids `addRecords` in `history.ts` assigns.
 */
export const recordTypes = [
  {id: 1, name: 'Приёмы'},
  {id: 2, name: 'Анализы'},
  {id: 3, name: 'Исследования'},
  {id: 4, name: 'Справки'},
]

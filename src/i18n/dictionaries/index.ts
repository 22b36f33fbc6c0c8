import {en} from './en'
import {fr} from './fr'
import {ru} from './ru'

/** Each language is loaded when it is first spoken. */
export const dictionaries = {
  get ru() {
    return ru
  },
  get en() {
    return en
  },
  get fr() {
    return fr
  },
}

import {en} from './en'
import {fr} from './fr'
import {ru} from './ru'

export const dictionaries = {ru, en, fr}

/*
 * Holds the clinic's brands and branches and decides which of them an app may see. A branch names
 * its brand by `brandId`, the brand names an app code, and `isBrandOf` compares that code with the
 * caller's. The comparison knows two sides only: the children's code opens brand 2, and every
 * other code opens brands 1 and 3.
 */
import type {ClinicFilial} from '@/api/schema'

const FAMILY = 'com.kelvarodin.tavikonReact.TrialFamily'
/**
 * This is the code that `isBrandOf` tests for. A mistyped children's code therefore isn't refused
 * but counts as the family side.
 */
const CHILDREN = 'com.kelvarodin.tavikonReact.TrialChildren'

/** The brands that keep medical cards, each with the app code that opens it. */
export const brands = [
  {id: 1, name: 'Семейная клиника', appCode: FAMILY},
  {id: 2, name: 'Детская клиника', appCode: CHILDREN},
  {id: 3, name: 'Семейная клиника в Химках', appCode: FAMILY},
]

/** An app code that isn't listed opens the family clinic, so any brand's build can be tried. */
export const isBrandOf = (appCode: string, brandId?: number) =>
  brands.some(
    brand => brand.id === brandId && (brand.appCode === CHILDREN) === (appCode === CHILDREN),
  )

/**
 * The children's code gets branches 5 and 6; any other gets 1, 2, 3, 4, 7, 8 and 9, in the order
 * of the list. A branch whose `brandId` matches no brand is shown to nobody. The objects are the
 * shared ones from `filials`, not copies, so a caller must not change them.
 */
export const filialsOf = (appCode: string) =>
  filials.filter(({brandId}) => isBrandOf(appCode, brandId))

/**
 * Ids must stay unique and `brandId` must name an entry of `brands`. Medical cards in
 * `accounts.ts` refer to these ids in `clinicIds`, so renumbering a branch means changing the
 * cards as well. Coordinates are text, latitude first. Readers must cope with gaps: branch 7 has
 * no coordinates or phone, branch 8 has no hours or image count, and branch 4 has a count of 0.
 * Branches 1 and 9 lie 0.0004 and 0.0009 degrees apart, about seventy metres.
 */
export const filials: (ClinicFilial & {brandId: number})[] = [
  {
    id: 1,
    brandId: 1,
    title: 'Семейная клиника на Лесной',
    address: 'Москва, ул. Лесная, 18, стр. 2',
    coordinates: '55.7789, 37.5930',
    phone: '+74950000101',
    workTime: 'Пн–Пт 08:00–21:00, Сб–Вс 09:00–18:00',
    nearbyTransportHubs: 'м. Белорусская, 5 минут пешком',
    description:
      'Самый большой филиал сети: приём ведут врачи двадцати специальностей, работают лаборатория, УЗИ и дневной стационар.\n\nКлиника занимает отдельное трёхэтажное здание. Есть лифт, пандус и комната матери и ребёнка. Для пациентов открыта бесплатная парковка на два часа.',
    imageCount: 4,
  },
  {
    id: 2,
    brandId: 1,
    title: 'Семейная клиника на Ленинском',
    address: 'Москва, Ленинский проспект, 64, корп. 1',
    coordinates: '55.6906, 37.5552',
    phone: '+74950000102',
    workTime: 'Ежедневно 08:00–20:00',
    nearbyTransportHubs: 'м. Новаторская, 7 минут пешком',
    description:
      'Клиника для всей семьи: взрослые и детские врачи принимают на разных этажах. Анализы берут с восьми утра без записи.',
    imageCount: 3,
  },
  {
    id: 3,
    brandId: 1,
    title: 'Семейная клиника в Сокольниках',
    address: 'Москва, ул. Стромынка, 9',
    coordinates: '55.7911, 37.6867',
    phone: '+74950000103',
    workTime: 'Пн–Сб 09:00–20:00',
    nearbyTransportHubs: 'м. Сокольники, 10 минут пешком',
    description: 'Небольшой филиал у парка. Здесь принимают терапевт, невролог и стоматолог.',
    imageCount: 2,
  },
  {
    id: 4,
    brandId: 3,
    title: 'Семейная клиника в Химках',
    address: 'Химки, Юбилейный проспект, 41',
    coordinates: '55.8903, 37.4290',
    phone: '+74950000104',
    workTime: 'Пн–Пт 08:00–20:00, Сб 09:00–15:00',
    nearbyTransportHubs: 'Автобусы 3 и 8 до остановки «Поликлиника»',
    description: 'Новый филиал. Фотографии появятся после открытия второго этажа.',
    imageCount: 0,
  },
  {
    id: 5,
    brandId: 2,
    title: 'Детская клиника на Соколе',
    address: 'Москва, ул. Алабяна, 7',
    coordinates: '55.8012, 37.5110',
    phone: '+74950000105',
    workTime: 'Ежедневно 08:00–21:00',
    nearbyTransportHubs: 'м. Сокол, 6 минут пешком',
    description:
      'Наблюдаем детей с рождения до восемнадцати лет. Здоровые и заболевшие дети приходят через разные входы.',
    imageCount: 3,
  },
  {
    id: 6,
    brandId: 2,
    title: 'Детская клиника в Крылатском',
    address: 'Москва, Осенний бульвар, 12',
    coordinates: '55.7575, 37.4090',
    phone: '+74950000106',
    workTime: 'Пн–Сб 09:00–20:00',
    nearbyTransportHubs: 'м. Крылатское, 3 минуты пешком',
    description: 'Педиатры, прививочный кабинет и детский стоматолог рядом с парком.',
    imageCount: 2,
  },
  {
    id: 7,
    brandId: 1,
    // Two lines of the page's header, and no place on the map.
    title: 'Многопрофильный медицинский центр на Пресненской набережной',
    address: 'Москва, Пресненская набережная, 12',
    workTime: 'Ежедневно 08:00–22:00',
    imageCount: 5,
  },
  {
    id: 8,
    brandId: 1,
    title: 'Выездная служба',
    address: 'Приезжаем к вам домой',
    // Typed by hand at the clinic: no map can read it.
    coordinates: 'Москва, вся',
    phone: '+74950000108',
  },
  {
    id: 9,
    brandId: 1,
    // Close enough to its neighbour to share a marker with it.
    title: 'Стоматология на Лесной',
    address: 'Москва, ул. Лесная, 20',
    coordinates: '55.7793, 37.5921',
    phone: '+74950000109',
    workTime: 'Пн–Сб 09:00–21:00',
    imageCount: 1,
  },
]

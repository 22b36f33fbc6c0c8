/*
 * Holds the fixed list of stories as plain data: an id, a place in the order, an icon, an optional
 * link and the pages. A page is either drawn from an icon, a title and a text, or played from a
 * film named by its file. Nothing is computed here, so the importing code gets the list just as it
 * is written.
 */
import type {StoryItem} from '@/api/schema'
import type {StoryPage} from '../drawings/posters'

/**
 * The picked fields keep the types of the app's schema, so a change there shows up here as a type
 * error. Either sort of page may have a duration.
 */
type Story = Pick<StoryItem, 'storyId' | 'sortOrder' | 'url'> & {
  icon: string
  /** seconds; a page is drawn, unless it is a film of this folder */
  pages: ((StoryPage | {film: string}) & {duration?: number})[]
}

/**
 * Entries stand in ascending sortOrder, 10, 20, 20, 25, 30, and not by storyId: 5 comes before 4.
 * Two stories share 20, so a stable sort by sortOrder leaves 2 ahead of 3.
 */
export const stories: Story[] = [
  {
    storyId: 1,
    sortOrder: 10,
    icon: 'virus-outline',
    url: 'https://clinic.example/flu',
    pages: [
      {
        icon: 'virus-outline',
        title: 'Пора сделать прививку',
        text: 'Вакцина от гриппа начинает действовать через две недели. Успейте до начала сезона.',
      },
      {
        icon: 'calendar-check',
        title: 'Запишитесь за минуту',
        text: 'Выберите процедурный кабинет в приложении. Терапевт осмотрит вас перед прививкой бесплатно.',
        duration: 7,
      },
    ],
  },
  {
    storyId: 2,
    sortOrder: 20,
    icon: 'video-outline',
    pages: [
      {
        icon: 'video-outline',
        title: 'Врач на связи',
        text: 'Обсудите анализы по видео: дорога и очередь больше не нужны.',
      },
      {
        icon: 'file-document-check-outline',
        title: 'Заключение в карте',
        text: 'Рекомендации врача появятся в медицинской карте сразу после консультации.',
      },
      {
        icon: 'clock-outline',
        title: 'Круглые сутки',
        text: 'Дежурный терапевт отвечает и ночью, и в праздники.',
      },
    ],
  },
  {
    storyId: 3,
    sortOrder: 20,
    icon: 'water-outline',
    url: 'https://clinic.example/tests',
    pages: [
      {
        icon: 'test-tube',
        title: 'Как сдать кровь правильно',
        text: 'Приходите натощак до десяти утра. Воду пить можно, кофе и сок нельзя.',
      },
    ],
  },
  {
    storyId: 5,
    sortOrder: 25,
    icon: 'meditation',
    pages: [
      {film: 'breathing.webm', duration: 8},
      {
        icon: 'meditation',
        title: 'Стало легче?',
        text: 'Повторяйте упражнение, когда волнуетесь: перед экзаменом, разговором или сном.',
      },
    ],
  },
  {
    storyId: 4,
    sortOrder: 30,
    icon: 'sleep',
    pages: [
      {
        icon: 'sleep',
        title: 'Семь часов сна',
        text: 'Ложитесь и вставайте в одно время, даже в выходные. Так мозг отдыхает лучше.',
      },
      {
        icon: 'cellphone-off',
        title: 'Экран подождёт',
        text: 'Уберите телефон за час до сна и проветрите комнату.',
      },
    ],
  },
]

/**
 * Holds the Russian texts for the medical card, referrals and medication assignments. `notCreated`
 * has two parallel sets: `default` sends the patient to a branch in person, and `phone` tells them
 * to call from the number in their contract. Use the same variant for the steps and the button, or
 * the instructions will end in the wrong action. `emptyScreen` is a different state, where the
 * card exists but has no results yet. The states in `Assignments.marks` and the buttons in
 * `IntakesMarkForm` share wording under different keys (`Done` and `intake` are both "Принято"),
 * so change them in pairs.
 */
export const medcard = {
  MedCard: {
    notCreated: {
      title: 'Медицинская карта',
      subTitle: 'Карта ещё не создана',
      text: 'Посетите филиал клиники с документом, удостоверяющим личность, и здесь появится история консультаций.',
      step1: {
        default:
          'Для получения доступа к электронной медицинской карте необходимо лично посетить филиал клиники.',
        phone:
          'Для доступа к медицинской карте, результатам обследований и консультаций, необходимо активировать приложение.',
      },
      step2: {
        default: 'Обратитесь к сотрудникам регистратуры с документом, удостоверяющим личность.',
        phone:
          'Позвоните нам с номера телефона, который Вы указали при заключении договора с клиникой.',
      },
      step3: {
        default: 'После обращения в клинику здесь появится история консультаций.',
        phone: 'Также активировать приложение можно в регистратуре при посещении клиники.',
      },
      button: {
        default: 'Найти ближайший филиал',
        phone: 'Позвонить',
      },
    },
    emptyScreen: {
      title: 'Медицинская карта создана',
      text: 'После первого приема здесь появятся его результаты',
      makeAppointmentButton: 'Записаться на прием',
    },
    review: {
      addReview: 'Оцените прием',
      addReviewBtn: 'Оценить',
      reviewed: 'Вы оценили прием',
    },
  },
  MMK: {
    noRecords: 'Записей не найдено',
  },
  RecordInfo: {
    type: 'Вид документа',
    date: 'Дата',
    description: 'Описание',
  },
  Directions: {
    routeName: 'Направления',
    filterAnswered: 'Показать использованные направления',
  },
  DirectionInfo: {
    routeName: 'Направление',
    appointed: 'Кто направил',
    beginDate: 'Дата направления',
    validUntil: 'Действует до',
    answered: 'Вы записаны по направлению',
    goToVisit: 'Перейти к записи',
    cant_add_visit: 'В данный момент записаться не получится.',
    no_available_planning: 'Нет расписаний для данного направления.',
    overdue: 'Направление просрочено',
  },
  Assignments: {
    routeName: 'Назначения',
    viewTypes: {
      journal: 'Журнал',
      list: 'Список',
      my: 'Только мои',
      doctor: 'От врача',
    },
    listGroups: {
      current: 'Текущие',
      future: 'Будущие',
      past: 'Завершенные',
    },
    appointed: 'Врач',
    days: 'дн.',
    marks: {
      Done: 'Принято',
      Postponed: 'Отложено',
      Skipped: 'Пропущено',
    },
    emptyJournal: {
      title: 'Назначений нет',
      description: 'Здесь появятся лекарства, которые назначил врач или добавили Вы',
    },
    addAssignment: 'Добавить назначение',
  },
  AssignmentDetails: {
    routeName: 'Назначение',
    details: {
      scheme: 'Схема приема',
      medicament: 'Лекарство',
      takingForm: 'Способ приема',
      foodLink: 'Прием пищи',
      timesDay: 'Сколько раз в день',
      schedule: 'Расписание',
    },
  },
  AssignmentForm: {
    routeName: 'Новое назначение',
    medication: 'Лекарство',
    admissionForm: 'Форма',
    dosage: 'Дозировка',
    eatingPicker: {
      label: 'Прием пищи',
      before: 'До еды',
      during: 'Во время еды',
      after: 'После еды',
    },
    calendar: 'Расписание',
  },
  IntakesMarkForm: {
    routeName: 'Прием лекарств',
    intakeNow: 'нужно принять',
    buttons: {
      intake: 'Принято',
      postpone: 'Отложено',
      skip: 'Пропущено',
    },
    confirm: 'Подтвердить',
  },
}

import type {DrugIntake, IntakeSlot, MmkPrescribedDrug} from '@/api/schema'
import {ASSIGNMENTS_INTAKE_STATES as STATES} from '@/config/constants'
import {ownerOf} from './owners'
import type {DrugCourse, PlannedIntake} from './records'
import {Refusal, type Routes} from './routes'
import {HOUR, toMoment} from './time'

/** Drugs that doctors prescribed, or patients wrote down themselves, and when to take them. */
export function addAssignmentRoutes(routes: Routes) {
  routes.patient('get', '/mmk/prescribedDrugs', ({account, query}) =>
    ownerOf(account, query.mmkId)
      .courses.filter(({id}) => !query.patientDirectionId || id === query.patientDirectionId)
      .map(toPrescribedDrug),
  )

  routes.patient('get', '/mmk/prescriptionsByDate', ({account, query}): IntakeSlot[] => {
    const {date = '', directionId} = query
    // Midnight asks for the whole day, any other time for that time alone.
    const asked = date.endsWith('000000') ? date.slice(0, 8) : date
    const slots = new Map<string, IntakeSlot>()
    for (const course of ownerOf(account, query.mmkId).courses) {
      for (const intake of course.intakes) {
        const time = toMoment(intake.time)
        if (!time.startsWith(asked)) continue
        if (directionId && directionId !== intake.id && directionId !== course.id) continue
        const slot = slots.get(time) ?? {date: time, intakes: []}
        slot.intakes?.push({
          ...toIntake(course, intake),
          drugName: course.drugName,
          drugUnitOfMeasure: course.unit,
          doctor: course.doctor,
        })
        slots.set(time, slot)
      }
    }
    return [...slots.values()].sort((a, b) => a.date.localeCompare(b.date))
  })

  routes.patient('post', '/mmk/prescribedDrugState', ({account, body}) => {
    const intake = ownerOf(account, body.mmkId)
      .courses.flatMap(({intakes}) => intakes)
      .find(({id}) => id === body.drugIntakeId)
    if (!intake) throw new Refusal(404, 'notFound')
    intake.mark = body.state
  })

  // The app looks a drug's name up by the id of its intake.
  routes.patient('get', '/drug/prescriptions', ({account, query}) => ({
    prescriptions: ownerOf(account, query.mmkId).courses.flatMap(({drugName, intakes}) =>
      intakes.map(({id}) => ({drug: {drugId: id, drugName}})),
    ),
  }))
}

function toPrescribedDrug(course: DrugCourse): MmkPrescribedDrug {
  const {id, clinicId, drugName, form, method, doctor, intakes} = course
  const days = new Set(intakes.map(({time}) => time.toDateString()))
  const leftDays = new Set(
    intakes.filter(({time}) => time.getTime() > Date.now()).map(({time}) => time.toDateString()),
  )
  return {
    patientDirectionId: id,
    clinicId,
    drugFullName: drugName,
    drugTakingMethod: method,
    drugReleaseForm: form,
    doctor,
    allDaysCount: days.size,
    leftDaysCount: leftDays.size,
    drugIntakes: intakes.map(intake => toIntake(course, intake)),
  }
}

const toIntake = ({dose, foodLink}: DrugCourse, intake: PlannedIntake): DrugIntake => ({
  id: intake.id,
  dateTime: toMoment(intake.time),
  dose,
  foodLink,
  state: intake.mark ?? (isDue(intake) ? STATES.CURRENT : STATES.ACTIVE),
})

const isDue = ({time}: PlannedIntake) => Math.abs(time.getTime() - Date.now()) < HOUR

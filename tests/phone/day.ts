/**
 * The flows' own time, whatever day it is: a Tuesday at ten. Doctors have days off, and in the evening a
 * day's free times are over. Phone and clinic both go by it.
 */
const realNow = Date.now
const ahead = Date.parse('2027-03-16T10:00+03:00') - realNow()

Date.now = () => realNow() + ahead
globalThis.Date = new Proxy(Date, {
  construct: (target, given, made) =>
    Reflect.construct(target, given.length ? given : [Date.now()], made),
})

// For tests in which hours of play pass. They have to fit into the day: so it is noon where these tests run.
const hours = new Date().getUTCHours() - 12
process.env.TZ = `Etc/GMT${hours < 0 ? '-' : '+'}${Math.abs(hours)}`

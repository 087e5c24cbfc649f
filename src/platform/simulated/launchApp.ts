/** What the user pressed to open the app. */
interface Notice {
  name: string
  link: string
}

/** Starts the app anew, as a phone does that has ended its process. A notice brings the app's link with it. */
export function launchApp(notice?: Notice) {
  const address = new URL(location.href)
  for (const [parameter, value] of [
    ['link', notice?.link],
    ['notice', notice?.name],
  ]) {
    if (value) address.searchParams.set(String(parameter), value)
    else address.searchParams.delete(String(parameter))
  }
  if (address.href === location.href) location.reload()
  else location.replace(address)
}

const startedWith = (parameter: string) => new URLSearchParams(location.search).get(parameter)
export const getStartLink = () => startedWith('link')
export const getStartNotice = () => startedWith('notice')
/** What an advertisement promised to a user who had left. */
export const getStartPromotion = () => startedWith('promotion')

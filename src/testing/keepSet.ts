import { autorun, runInAction } from 'mobx'

/** Sets what an example shows, and sets it anew whenever an answer or a timer takes it away. */
export const keepSet = (isSet: () => boolean, set: () => void) => autorun(() => isSet() || runInAction(set))

/*
 * Fits Expo's promise-based file functions to the app's `Files` interface; paths serve as
 * addresses unchanged.
 */
import * as FileSystem from 'expo-file-system/legacy'
import type { Files } from '../device'

export const nativeFiles: Files = {
  cacheDirectory: (FileSystem.cacheDirectory ?? '').replace(/\/$/, ''),
  exists: async path => (await FileSystem.getInfoAsync(path)).exists,
  // Missing parent folders are made too.
  createFolder: path => FileSystem.makeDirectoryAsync(path, { intermediates: true }),
  // A path that doesn't exist is no error.
  remove: path => FileSystem.deleteAsync(path, { idempotent: true }),
  move: (from, to) => FileSystem.moveAsync({ from, to }),
  toAddress: path => path,
  download: (address, path, onProgress) => {
    const transfer = FileSystem.createDownloadResumable(address, path, {}, progress =>
      onProgress?.(progress.totalBytesWritten, progress.totalBytesExpectedToWrite),
    )
    const run = async () => {
      const result = await transfer.downloadAsync()
      // A cancelled transfer yields no result; throwing keeps `done` from resolving without a
      // status. A 404 still resolves, so callers must check the number.
      if (!result) throw new Error('Download cancelled')
      return result.status
    }
    return { cancel: () => transfer.cancelAsync(), done: run() }
  },
}

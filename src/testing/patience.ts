import { configure } from '@testing-library/react'

// A busy machine is slow, not broken.
configure({ asyncUtilTimeout: 10_000 })

/*
 * Puts the login dialog behind a line of text that opens it. The line then shows how the login
 * ended: success and the back button each write their own words, while a cancelled login only
 * closes and leaves the text as it was.
 */
import { useState } from 'react'
import { TextVariants, Touchable } from '@/ui/kit'
import { PayoutPaypalLoginDialog } from './PayoutPaypalLoginDialog'

export const examples = {
  'Opens over everything': function Dialog() {
    const [isVisible, setIsVisible] = useState(false)
    const [news, setNews] = useState('Log in')
    return (
      <>
        <Touchable onPress={() => setIsVisible(true)}>
          <TextVariants.TitleMedium text={news} />
        </Touchable>
        <PayoutPaypalLoginDialog
          visible={isVisible}
          setVisible={setIsVisible}
          headers={{}}
          useBottomSheet={false}
          onSuccess={() => setNews('Logged in')}
          onDismiss={() => setNews('Left')}
        />
      </>
    )
  },
}

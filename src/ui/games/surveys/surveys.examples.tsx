/*
 * Shows the survey card and both sheets on the way to the surveys, the sheets inside a test frame
 * for bottom sheets.
 */
import { InSheet } from '@/testing/InSheet'
import { SurveyCard } from './SurveyCard'
import { SurveyFirst, SurveySecond } from './surveySheets'

export const examples = {
  Offer: () => <SurveyCard onPress={() => undefined} />,
  'What becomes of the answers': () => (
    <InSheet>
      <SurveyFirst />
    </InSheet>
  ),
  'Games pay more': () => (
    <InSheet>
      <SurveySecond />
    </InSheet>
  ),
}

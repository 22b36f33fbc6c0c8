import {render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {LanguageProvider} from '@/i18n'
import {ThemeProvider} from '@/theme'
import {ContentList, type ContentListProps} from './ContentList'

interface Doctor {
  id: number
  name: string
}

const doctors = [
  {id: 1, name: 'Orlov'},
  {id: 2, name: 'Petrova'},
]
const failure = {hasError: true, error: new Error('The server is asleep')}

const show = (props: Partial<ContentListProps<Doctor>>) =>
  render(
    <LanguageProvider>
      <ThemeProvider>
        <ContentList renderItem={({item}) => <Text>{item.name}</Text>} {...props} />
      </ThemeProvider>
    </LanguageProvider>,
  ).container.textContent

test.each([
  {state: 'loading', props: {isLoading: true}, text: '', isBusy: true},
  {
    state: 'loading more',
    props: {isLoading: true, items: doctors},
    text: 'OrlovPetrova',
    isBusy: true,
  },
  {state: 'refreshing', props: {isLoading: true, isRefreshing: true}, text: 'The list is empty'},
  {state: 'failed', props: failure, text: 'The server is asleep'},
  {
    state: 'failed after its first rows',
    props: {...failure, items: doctors, onRetry: () => {}},
    text: 'OrlovPetrovaThe server is asleepTry again',
  },
  {
    state: 'failed under a header',
    props: {...failure, ListHeaderComponent: <Text>Search</Text>},
    text: 'SearchThe server is asleep',
  },
  {
    state: 'part of a page',
    props: {isPartOfPage: true, items: doctors, ListHeaderComponent: <Text>Header</Text>},
    text: 'HeaderOrlovPetrova',
  },
  {state: 'empty', props: {items: [], emptyListText: 'No doctors'}, text: 'No doctors'},
])('a list that is $state', ({props, text, isBusy = false}) => {
  expect(show(props)).toBe(text)
  expect(screen.queryAllByLabelText('Loading')).toHaveLength(isBusy ? 1 : 0)
})

test('each section stands under its title', () => {
  show({sections: doctors.map(doctor => ({title: `Room ${doctor.id}`, data: [doctor]}))})
  const texts = screen.getAllByText(/\w+/).map(({textContent}) => textContent)
  // The title that sticks to the top is rendered once more, at the end.
  expect(texts.slice(0, 4)).toEqual(['Room 1', 'Orlov', 'Room 2', 'Petrova'])
})

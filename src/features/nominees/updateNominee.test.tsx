import { act, screen } from '@testing-library/react-native';
import axios from 'axios';
import { advanceClock } from '#/core/clock';
import { show } from '#/testing/phone';
import { UpdateNomineeDownloadModal } from './UpdateNomineeDownloadModal';

test('a stalled download of the form ends, so that the customer can close the sheet', async () => {
  jest.spyOn(axios, 'get').mockReturnValue(new Promise(() => {}));
  await show(<UpdateNomineeDownloadModal isModalVisible type="DOWNLOAD_IN_PROGRESS" onClose={() => {}} />);
  await screen.findByText('Downloading Nominee Form');
  await act(async () => advanceClock(300));
  expect(screen.queryByText('Okay')).toBeNull();
  await act(async () => advanceClock(120_000));
  expect(await screen.findByText('Oh No!')).toBeOnTheScreen();
  expect(screen.getByText('Okay')).toBeOnTheScreen();
});

import { act, screen } from '@testing-library/react-native';
import axios from 'axios';
import { advanceClock } from '#/core/clock';
import * as download from '#/core/http/download';
import { deferMessages, showDeferredMessages } from '#/core/session/tellCustomer';
import * as build from '#/platform/build';
import * as savedFiles from '#/platform/savedFiles';
import { show } from '#/testing/phone';
import { UpdateNomineeDownloadModal } from './UpdateNomineeDownloadModal';

afterEach(() => jest.restoreAllMocks());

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

test('on Android, a form that was saved while the customer is in another app opens on their return', async () => {
  jest.replaceProperty(build, 'isAndroid', true);
  jest.spyOn(download, 'downloadFile').mockResolvedValue('file:///form.pdf');
  const openFile = jest.spyOn(savedFiles, 'openFile').mockResolvedValue(undefined);
  await show(<UpdateNomineeDownloadModal isModalVisible type="DOWNLOAD_IN_PROGRESS" onClose={() => {}} />);
  deferMessages();
  await act(async () => advanceClock(300));
  await screen.findByText('Okay');
  expect(openFile).not.toHaveBeenCalled();
  showDeferredMessages();
  expect(openFile).toHaveBeenCalledWith('file:///form.pdf');
});

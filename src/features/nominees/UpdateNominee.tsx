import { useState } from 'react';
import { type NomineeFormStatus, UpdateNomineeDownloadModal } from './UpdateNomineeDownloadModal';
import { UpdateNomineeRedirectModal } from './UpdateNomineeRedirectModal';

/** The sheets to change the nominee of funds: a choice of two ways, and the form for the second. */
export function UpdateNominee({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const [form, setForm] = useState<NomineeFormStatus | ''>('');
  return (
    <>
      <UpdateNomineeRedirectModal isModalVisible={isVisible} onClose={onClose} onPressContinue={setForm} />
      <UpdateNomineeDownloadModal isModalVisible={Boolean(form)} onClose={() => setForm('')} type={form} />
    </>
  );
}

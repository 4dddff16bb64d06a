import { useState } from 'react';

/** Whether a sheet is open, with functions that open and close it. */
export function useModal() {
  const [modalVisible, setModalVisible] = useState(false);
  return {
    modalVisible,
    showModal: () => setModalVisible(true),
    hideModal: () => setModalVisible(false),
    toggleModal: () => setModalVisible(!modalVisible),
  };
}

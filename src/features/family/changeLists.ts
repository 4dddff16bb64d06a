import { doubtingRefusals } from '#/core/http/doubtingRefusals';
import { queryClient } from '#/core/queryClient';
import { showErrorToast } from '#/core/toasts';

/**
 * Waits until the bank has made a change, and reads the lists anew that show it. False when the bank hasn't agreed; the
 * customer hears why.
 */
export async function changeLists(change: Promise<unknown>, paths: string[]): Promise<boolean> {
  const lists = () => paths.flatMap(path => queryClient.getQueriesData({ queryKey: [path] }));
  const before = lists();
  const areAsBefore = async () => {
    await Promise.all(paths.map(path => queryClient.refetchQueries({ queryKey: [path] })));
    // What is read anew and holds the same is still the same record.
    return lists().every(([, list], index) => list === before[index][1]);
  };
  try {
    await doubtingRefusals(() => change, areAsBefore);
  } catch (error) {
    showErrorToast(error);
    // It may have been made all the same, and only the answer be lost.
    for (const path of paths) queryClient.invalidateQueries({ queryKey: [path] });
    return false;
  }
  for (const path of paths) queryClient.resetQueries({ queryKey: [path] });
  return true;
}

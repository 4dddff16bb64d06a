/** Ends Jest's output with a list of the tests that passed only on a retry. */
module.exports = class RetriedUnits {
  onRunComplete(_, { testResults }) {
    const retried = testResults.flatMap(file =>
      file.testResults.filter(({ status, invocations }) => status === 'passed' && invocations > 1),
    );
    if (!retried.length) return;
    console.log('Passed only on a retry, fix these next:');
    for (const { fullName } of retried) console.log(fullName);
  }
};

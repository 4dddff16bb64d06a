/**
 * Inserts code into a file of the Android project: each piece after its given line. When the build is prepared again,
 * pieces that are already there are skipped.
 */
module.exports = pieces => file => {
  for (const [code, line] of Object.entries(pieces)) {
    const { contents } = file.modResults;
    if (contents.includes(code)) continue;
    if (!contents.includes(line))
      throw new Error(`Can’t insert ${code}: the Android project lacks the line ${line}`);
    file.modResults.contents = contents.replace(line, `${line}\n    ${code}`);
  }
  return file;
};

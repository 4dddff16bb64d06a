import animatedRightArrow from '#/assets/animations/animatedRightArrow.json';
import birthdayConfetti from '#/assets/animations/birthdayConfetti.json';
import conffetiFireworksFinal from '#/assets/animations/Conffeti_Fireworks_final.json';
import clockTimer from '#/assets/animations/clockTimer.json';
import createGoal from '#/assets/animations/createGoal.json';
import createGoalOverview from '#/assets/animations/createGoalOverview.json';
import dashboardBirthday from '#/assets/animations/dashboard_Birthday.json';
import goalConfetti from '#/assets/animations/goalConfetti.json';
import inprocessRebalance from '#/assets/animations/Inprocess_rebalance.json';
import luminaraGreeting from '#/assets/animations/luminara_greeting.json';
import noDeposits from '#/assets/animations/noDeposits.json';
import noMFData from '#/assets/animations/noMFData.json';
import reBalance from '#/assets/animations/reBalance.json';
import sec1Sparkle from '#/assets/animations/Sec1_Sparkle.json';
import successOtpVerified from '#/assets/animations/Success_otp_verified.json';
import startYourSip from '#/assets/animations/startYourSip.json';
import veltraLoading from '#/assets/animations/Veltra_Loading.json';

/** The app's animations by name. Each is read when it is first played, not when the app starts. */
const lottieFiles = {
  get Veltra_Loading() {
    return veltraLoading;
  },
  get clockTimer() {
    return clockTimer;
  },
  get Conffeti_Fireworks_final() {
    return conffetiFireworksFinal;
  },
  get Success_otp_verified() {
    return successOtpVerified;
  },
  get Sec1_Sparkle() {
    return sec1Sparkle;
  },
  get birthdayConfetti() {
    return birthdayConfetti;
  },
  get dashboard_Birthday() {
    return dashboardBirthday;
  },
  get luminara_greeting() {
    return luminaraGreeting;
  },
  get animatedRightArrow() {
    return animatedRightArrow;
  },
  get goalConfetti() {
    return goalConfetti;
  },
  get reBalance() {
    return reBalance;
  },
  get Inprocess_rebalance() {
    return inprocessRebalance;
  },
  get startYourSip() {
    return startYourSip;
  },
  get createGoal() {
    return createGoal;
  },
  get createGoalOverview() {
    return createGoalOverview;
  },
  get noMFData() {
    return noMFData;
  },
  get noDeposits() {
    return noDeposits;
  },
  get ViewAllGoals() {
    return createGoalOverview;
  },
  get createPortfolioLoader() {
    return inprocessRebalance;
  },
};

export type AnimationName = keyof typeof lottieFiles;

export default { lottieFiles };

/**
 * Puts the folder before each picture's file name, so that a move changes one line. The names are
 * plain strings: the type checker does not notice a file that is missing or renamed.
 */
const image = (name: string) => `/assets/images/${name}`

export const ImageAssets = {
  dovrik: image('dovrik.png'),
  paymentSuccessful: image('payment_successful.png'),
  paymentProcessing: image('processing.png'),
  logoBee: image('logo_bee.png'),
  silverCoin: image('silver_coin.png'),
  goldCoin: image('gold_coin.png'),
  imgBanner: image('img_banner.png'),
  imgRobot1: image('img_robot1.png'),
  imgRobot2: image('img_robot2.png'),
  imgDeposit: image('deposit.png'),
  imgWithdraw: image('withdraw.png'),
  editIcon: image('edit_icon.svg'),
  tickCircle: image('tick_circle.png'),
  curvedButton: image('curved_button.svg'),
}

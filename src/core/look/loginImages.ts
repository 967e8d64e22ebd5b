// The pictures of the login carousel, in their order. The root fetches them ahead, so that the first page a new
// customer sees is complete.

export { default as LoginImageFour } from '@/res/images/login_img_four.jpg';
export { default as LoginImageOne } from '@/res/images/login_img_one.jpg';
export { default as LoginImageThree } from '@/res/images/login_img_three.jpg';
export { default as LoginImageTwo } from '@/res/images/login_img_two.jpg';

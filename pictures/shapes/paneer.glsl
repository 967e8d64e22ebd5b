void cube(vec3 p, vec3 at, float turn, vec3 edges) {
  p -= at;
  p.xz *= turned(turn);
  put(block(p, edges, .05) + .003 * sin(p.x * 31.) * sin(p.y * 37.) * sin(p.z * 29.), vec3(1., .97, .9), .15);
}

void shape(vec3 p) {
  dark = vec3(.62, .52, .46);
  p.yz *= turned(-.5);
  cube(p, vec3(-.06, -.1, -.1), .6, vec3(.52, .24, .4));
  cube(p, vec3(-.1, .32, -.14), .95, vec3(.2));
  cube(p, vec3(.3, -.15, .66), .3, vec3(.2));
  cube(p, vec3(-.42, -.15, .6), 1.1, vec3(.2));
}

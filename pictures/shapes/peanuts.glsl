void pod(vec3 p, float turn) {
  p.xy *= turned(turn);
  float a = atan(p.z, p.x);
  float net = smoothstep(.2, .9, sin(a * 9.)) * smoothstep(.1, .9, sin(p.y * 36. + 1.5 * cos(a * 9.)));
  float shell = either(egg(p - vec3(0., .24, 0.), vec3(.22, .25, .22)), egg(p + vec3(0., .22, 0.), vec3(.25, .28, .25)), .12);
  put((shell + .018 * net) * .85, mix(vec3(.93, .74, .46), vec3(.78, .55, .3), net), .1);
}

void shape(vec3 p) {
  pod(p - vec3(.14, .3, -.2), 1.1);
  pod(p - vec3(-.3, -.08, .1), .35);
  pod(p - vec3(.3, -.28, .25), -.75);
}

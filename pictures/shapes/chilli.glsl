void pod(vec3 p, float turn) {
  p.xy *= turned(turn);
  p.y += .8;
  float at = clamp(atan(p.x, p.y), -.75, .9);
  float thick = mix(.15, .012, pow((at + .75) / 1.65, 1.7));
  put((length(p - .8 * vec3(sin(at), cos(at), 0.)) - thick) * .9, tone, 1.3);
  vec3 end = .8 * vec3(sin(-.75), cos(-.75), 0.);
  vec3 way = vec3(-cos(-.75), sin(-.75), 0.);
  melt(egg(p - end - way * .09, vec3(.13, .12, .15)), green, .03);
  melt(rod(p, end + way * .14, end + way * .4 + vec3(0., .06, 0.), .04, .045), green, .05);
}

void shape(vec3 p) {
  pod(p - vec3(.12, .3, -.3), .5);
  pod(p - vec3(0., 0., 0.), .8);
  pod(p - vec3(-.14, -.28, .3), 1.1);
}

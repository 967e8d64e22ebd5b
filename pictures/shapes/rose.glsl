void bloom(vec3 p, float r, vec3 its) {
  p /= r;
  near /= r;
  put(length(p * vec3(1., .85, 1.)) - .5, its * .7, 0.);
  for (float i = 0.; i < 15.; i++) {
    // Petals are pieces of cups that open towards the outside.
    float out_ = i / 14., cup = mix(.16, .86, out_), top = mix(.62, .3, out_ * out_);
    vec3 q = p;
    q.xz *= turned(i * 2.4);
    q -= vec3(.05 * out_, 0., 0.);
    float flare = cup * (.78 + .32 * smoothstep(-.5, .6, q.y));
    float wall = abs(length(vec3(q.x, min(q.y, 0.) * 1.1, q.z)) - flare) - .03;
    float outline = length(vec2(q.z / (cup * .95 + .1), (q.y - top + .75) / .75)) - 1.;
    put(max(max(wall, outline * .4), -q.x) * .6, mix(its * .82, its, smoothstep(-.3, .5, q.y)) * (1. - .1 * mod(i, 2.)), .25);
  }
  for (float i = 0.; i < 5.; i++) {
    vec3 q = p + vec3(0., .78, 0.);
    q.xz *= turned(i * 1.2566);
    put(rod(q, vec3(0.), vec3(.5, .2, 0.), .1, .02), green, .2);
  }
  near *= r;
}

void shape(vec3 p) {
  vec3 stalk = vec3(.3, .58, .24);
  put(rod(p, vec3(-.2, .1, 0.), vec3(.06, -.95, 0.), .045, .05), stalk, .2);
  put(rod(p, vec3(.42, .0, -.2), vec3(.1, -.95, -.1), .04, .045), stalk, .2);
  leaf(p, vec3(-.02, -.5, .05), -1.2, .1, .55, .15, deepGreen);
  leaf(p, vec3(.22, -.45, 0.), 1.15, .1, .5, .14, green);
  vec3 q = p - vec3(.44, .16, -.3);
  q.xy *= turned(.25);
  q.yz *= turned(-.6);
  bloom(q, .36, vec3(.96, .32, .4));
  q = p - vec3(-.24, .36, .1);
  q.xy *= turned(-.15);
  q.yz *= turned(-.6);
  bloom(q, .5, vec3(.88, .08, .2));
}

// Nine weights in five samples, because the texture unit mixes neighbours when a sample is between two texels.
uniform sampler2D source;
uniform vec2 step;
in vec2 at;
out vec4 color;

vec4 blurred(vec2 middle, vec2 step) {
    vec2 near = step * 1.3846154, far = step * 3.2307692;
    return texture(source, middle) * 0.2270270
        + (texture(source, middle + near) + texture(source, middle - near)) * 0.3162162
        + (texture(source, middle + far) + texture(source, middle - far)) * 0.0702703;
}

#if defined(BOTH_WAYS)
void main() {
    vec2 across = vec2(step.x, 0.0), near = vec2(0.0, step.y * 1.3846154), far = vec2(0.0, step.y * 3.2307692);
    color = blurred(at, across) * 0.2270270
        + (blurred(at + near, across) + blurred(at - near, across)) * 0.3162162
        + (blurred(at + far, across) + blurred(at - far, across)) * 0.0702703;
}
#elif defined(JOINING)
uniform sampler2D wide;

void main() {
    color = blurred(at, step) * 0.5 + texture(wide, at) * 0.8;
}
#else
void main() {
    color = blurred(at, step);
}
#endif

// Nine weights in five taps: between two texels the texture unit mixes them by itself.
uniform sampler2D source;
uniform vec2 step;
in vec2 at;
out vec4 color;

void main() {
    vec2 near = step * 1.3846154, far = step * 3.2307692;
    color = texture(source, at) * 0.2270270
        + (texture(source, at + near) + texture(source, at - near)) * 0.3162162
        + (texture(source, at + far) + texture(source, at - far)) * 0.0702703;
}

// blend alpha, cull off, depth off
#include "bend.glsl"

[vertex]
in vec3 Position;
in vec4 Color;
out vec4 tint;

void main()
{
    tint = vec4(Color.rgb * Color.a, Color.a);
    gl_Position = inPicture(bend((World * vec4(Position, 1.0)).xyz));
}

[fragment]
in vec4 tint;
out vec4 Result;

void main() { Result = tint; }

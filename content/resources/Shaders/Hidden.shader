// blend alpha, cull off, depth write
// Leaves the picture as it is, but what comes later is hidden behind it.
#include "bend.glsl"

[vertex]
in vec3 Position;

void main()
{
    gl_Position = inPicture(bend((World * vec4(Position, 1.0)).xyz));
}

[fragment]
out vec4 Result;

void main()
{
    Result = vec4(0.0);
}
